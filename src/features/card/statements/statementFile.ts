import { StringUtility } from '@/core/text/StringUtility';
import { Files } from '@/platform/files';

export interface Statement {
  customerId: string;
  cardId: string;
  statementDate: string;
}

/** Cards have statements of the same days, and the next customer may use this phone. */
const nameOf = ({ customerId, cardId, statementDate }: Statement) => {
  const owner = StringUtility.hashCode(`${customerId} ${cardId}`) >>> 0;
  const day = statementDate.replace(/[^\w-]/g, '_');
  return `statement_${day}_${owner.toString(36)}.pdf`;
};

let isShown = false;

/** The phone shows one file at a time: another tap meanwhile is not a failure. */
async function show(uri: string): Promise<void> {
  if (isShown) return;
  isShown = true;
  await Files.open(uri, 'application/pdf').finally(() => {
    isShown = false;
  });
}

/** Shows a statement that was saved before; tells whether there is one. */
export async function openSavedStatement(statement: Statement): Promise<boolean> {
  const uri = await Files.find(nameOf(statement));
  if (uri) await show(uri);
  return uri !== null;
}

/** Saves a statement, given as a PDF in Base64, and shows it. */
export async function saveAndOpenStatement(statement: Statement, pdf: string): Promise<void> {
  await show(await Files.save(nameOf(statement), pdf));
}
