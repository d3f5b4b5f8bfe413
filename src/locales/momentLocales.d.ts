/** They register themselves with the date library and export nothing. */
declare module 'moment/locale/*'
