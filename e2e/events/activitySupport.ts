/**
 * Route pattern that tests use to find activity report writes.
 */
export const REPORT_WRITES = 'PUT /clan-event-divisions/*/party/*/activity'
