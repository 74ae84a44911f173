/** No answer doesn't mean that there is nothing. */
export function came<Answer>(answer: Answer | undefined) {
  if (!answer) throw new Error('The landmark has not answered');
  return answer;
}
