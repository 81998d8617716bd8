import { useEffect, useEffectEvent, useState } from 'react';

/** Uses `fetch`, so that no session data is sent to the external site. */
async function readPage(address: string): Promise<string> {
  const answer = await fetch(address);
  if (!answer.ok) throw new Error(`HTTP ${answer.status}`);
  return answer.text();
}

/** Loads the text of a web page. `getParagraphsCall` loads it again. */
export function useGetParagraphs(address: string) {
  const [returnData, setReturnData] = useState('');
  const [isLoading, setIsLoading] = useState(true);

  async function getParagraphsCall() {
    setIsLoading(true);
    setReturnData(await readPage(address).catch(() => ''));
    setIsLoading(false);
  }
  const begin = useEffectEvent(getParagraphsCall);
  useEffect(() => {
    begin();
  }, []);
  return { returnData, isLoading, getParagraphsCall };
}
