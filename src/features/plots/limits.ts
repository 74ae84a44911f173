/** What people can send: letters of an enquiry, and megabytes of a document. */
export const longest = { subject: 200, message: 2000, document: 5 };
