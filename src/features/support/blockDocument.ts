import { arrayOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';

/** The format in which the web panel's editor stores a text. */
export interface BlockDocument {
  blocks?: DocumentBlock[] | null;
}

interface DocumentBlock {
  id?: string;
  type?: string;
  content?: { text?: string | null }[] | null;
  text?: string | null;
}

export const DOCUMENT_CONTENT_TYPE = 'qandor-editor-json';
export const DOCUMENT_SCHEMA_VERSION = 1;

/** Makes a paragraph of each line. */
export function documentFromText(text: string): BlockDocument {
  return {
    blocks: text.split(/\r\n|\r|\n/).map((line, index) => ({
      id: `qb${(index + 1).toString(36)}`,
      type: 'paragraph',
      content: line ? [{ text: line }] : [],
    })),
  };
}

/** The text of a ticket or a message. If there is a document, the plain `body` is ignored. */
export function bodyText(item: { body?: string | null; bodyDocument?: BlockDocument | null }): string {
  return item.bodyDocument ? documentText(item.bodyDocument) : textOf(item.body).trim();
}

function documentText({ blocks }: BlockDocument): string {
  return arrayOf(blocks)
    .map(lineOf)
    .join('\n')
    .replace(/\n{3,}/g, '\n\n')
    .trim();
}

function lineOf({ type, content, text }: DocumentBlock): string {
  if (type === 'image') return '[تصویر]';
  return Array.isArray(content) ? content.map(item => textOf(item?.text)).join('') : textOf(text);
}
