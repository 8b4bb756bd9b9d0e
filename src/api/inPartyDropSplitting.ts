import { jsonEndpoint } from './endpoint'

export interface PartyEventType {
  id: number
  title: string
  imageUrl: string
}

export const inPartyDropSplittingApi = {
  getPeriods: jsonEndpoint('get', '/in-party-drop-splitting/party-periods'),
  createPeriod: jsonEndpoint('post', '/in-party-drop-splitting/party-periods'),
  updatePeriod: jsonEndpoint('put', '/in-party-drop-splitting/party-periods/:id'),
  deletePeriod: jsonEndpoint('delete', '/in-party-drop-splitting/party-periods/:id'),
  createEvent: jsonEndpoint('post', '/in-party-drop-splitting/party-events'),
  updateEvent: jsonEndpoint('put', '/in-party-drop-splitting/party-events/:id'),
  deleteEvent: jsonEndpoint('delete', '/in-party-drop-splitting/party-events/:id'),
  getConfig: jsonEndpoint('get', '/in-party-drop-splitting/config/:partyId'),
  updateConfig: jsonEndpoint('put', '/in-party-drop-splitting/config'),
  getReport: jsonEndpoint('get', '/in-party-drop-splitting/report'),
  updateAttendance: jsonEndpoint('post', '/in-party-drop-splitting/attendance'),
  getEventTypes: jsonEndpoint<PartyEventType[]>('get', '/in-party-drop-splitting/party-event-types'),
  createEventType: jsonEndpoint('post', '/in-party-drop-splitting/party-event-types'),
  deleteEventType: jsonEndpoint('delete', '/in-party-drop-splitting/party-event-types/:id'),
}
