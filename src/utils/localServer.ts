/** Where `npm start` serves. Pages loaded from disk look there, unless they were built for another server. */
export const LOCAL_SERVER_ORIGIN = 'http://localhost:4173'
