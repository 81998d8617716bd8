import { logNonFatal } from '@/core/reports/crashLogger';
import { StringUtility } from '@/core/text/StringUtility';
import { Files } from '@/platform/files';

export interface Statement {
  customerId: string;
  cardId: string;
  statementDate: string;
}

const nameOf = ({ statementDate }: Statement) =>
  `statement_${statementDate.replace(/[^\w-]/g, '_')}.pdf`;

/** Cards have statements of the same days, and another customer may use this phone. */
const folderOf = ({ customerId, cardId }: Statement) => {
  const owner = StringUtility.hashCode(`${customerId} ${cardId}`) >>> 0;
  return `statements_${owner.toString(36)}`;
};

let isShown = false;

/** Also puts the file among the phone's downloads. Another tap while it is shown does nothing. */
async function show(uri: string): Promise<void> {
  if (isShown) return;
  isShown = true;
  try {
    await Files.copyToDownloads(uri);
    await Files.open(uri, 'application/pdf');
  } finally {
    isShown = false;
  }
}

/** Shows a statement that was saved before; tells whether there is one. */
export async function openSavedStatement(statement: Statement): Promise<boolean> {
  const uri = await Files.find(folderOf(statement), nameOf(statement));
  if (uri) await show(uri);
  return uri !== null;
}

/** Saves a statement, given as a PDF in Base64, and shows it. */
export async function saveAndOpenStatement(statement: Statement, pdf: string): Promise<void> {
  await show(await Files.save(folderOf(statement), nameOf(statement), pdf));
}

/** Deletes the saved statements of every customer. Those who are still here load theirs anew. */
export const deleteStatements = (): Promise<void> =>
  Files.deleteKept('statement').catch((error) => logNonFatal(error, 'deleteStatements'));
