import { choice, day, domain, flag, one, serverAction, text } from '../../../runtime/objects';
import { EmailRequest } from '../../../common/model';

/** A school asks for a public park. */
export class Public_Park extends domain('Reserve_Public_Park.Public_Park') {
  SchoolName = text;
  Gender = choice({ Male: ['Boys', 'بنين'], Female: ['Girls', 'بنات'] } as const);
  Number_of_Students = text;
  Number_of_Supervisors = text;
  Visit_Supervisor_Name = text;
  Supervisor_Contact_Number = text;
  Supervisor_Email = text;
  Class_Student = text;
  Visit_Date = day;
  Visit_Time = text;
  Accept_Terms = flag;
}
/** Keeps the request once its mail has gone. */
export const SaveRequestRPP = serverAction('Reserve_Public_Park.SaveRequestRPP', { EmailRequest: one(() => EmailRequest) });
