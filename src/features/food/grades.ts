import type { Pair } from '../../runtime';

/** How clean an inspection has found a place that sells food. */
export const grades = {
  A: ['Excellent', 'ممتاز'],
  B: ['Good', 'جيد'],
  C: ['Acceptable', 'مقبول'],
  D: ['Poor', 'ضعيف'],
  F: ['Not acceptable', 'غير مقبول'],
} as const satisfies Record<string, Pair>;
export type Grade = keyof typeof grades;

export const gradeInWords = (grade: Grade): Pair => [`Grade ${grade}: ${grades[grade][0]}`, `الدرجة ${grade}: ${grades[grade][1]}`];
