/** No answer doesn't mean that there is nothing. */
export function requireAnswer<Answer>(answer: Answer | undefined) {
  if (!answer) throw new Error('The landmark has not answered');
  return answer;
}
