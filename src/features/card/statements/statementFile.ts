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

/**
 * Statements of different cards can have the same date, and several customers may use this phone.
 */
const folderOf = ({ customerId, cardId }: Statement) => {
  const owner = StringUtility.hashCode(`${customerId} ${cardId}`) >>> 0;
  return `statements_${owner.toString(36)}`;
};

let isShown = false;

/** Also copies the file to the phone's downloads. Does nothing while another one is shown. */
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

/** Opens a statement if it was saved before. Resolves to whether it was. */
export async function openSavedStatement(statement: Statement): Promise<boolean> {
  const uri = await Files.find(folderOf(statement), nameOf(statement));
  if (uri) await show(uri);
  return uri !== null;
}

/** Saves a Base64-encoded PDF, and opens it. */
export async function saveAndOpenStatement(statement: Statement, pdf: string): Promise<void> {
  await show(await Files.save(folderOf(statement), nameOf(statement), pdf));
}

/** Deletes the saved statements of all customers. They can be downloaded again. */
export const deleteStatements = (): Promise<void> =>
  Files.deleteKept('statement').catch((error) => logNonFatal(error, 'deleteStatements'));
