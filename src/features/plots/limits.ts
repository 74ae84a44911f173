/** What people can send: letters of an enquiry and of a courier's errand, and megabytes of a document. */
export const longest = { subject: 200, message: 2000, name: 200, address: 400, document: 5 };
