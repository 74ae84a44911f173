import { useEffect, useState } from 'react';

/**
 * What a flow gives for a value that changes quickly, such as words being typed. The last result stays until that for
 * the newest value is there; late ones are dropped.
 */
export function useNewest<Value, Result>(flow: (value: Value) => Promise<Result>, value: Value): Result | undefined {
  const [result, show] = useState<Result>();
  useEffect(() => {
    let isNewest = true;
    void flow(value).then(found => isNewest && show(found));
    return () => void (isNewest = false);
  }, [value]);
  return result;
}
