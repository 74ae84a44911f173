import { Image } from '../../kit';
import { gradeInWords, type Grade } from './grades';

/** The letter of a grade, as the plate beside the door shows it. */
export const GradeMark = ({ of: grade }: { of?: Grade }) =>
  grade ? <Image name={`${grade}_Small`} look="entryPicture" label={gradeInWords(grade)} /> : null;
