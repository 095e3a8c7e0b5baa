/** The records of the chat service, with its field names. Optional fields may also be null. */

import type { Sparse } from '@/core/server/records';

export type CellValue = string | number | null | undefined;
export type TableRow = Record<string, CellValue>;

export interface TableColumn {
  key: string;
  label: string;
  type: 'money' | 'number' | 'percent' | (string & {});
}

export interface TableChart {
  /** The preferred type of chart; `types` lists others. */
  type: string;
  types?: string[] | null;
  /** The key of the column with the names of the categories. */
  x: string;
  series: { key: string; label: string }[];
}

export type TablePayload = { columns: TableColumn[]; rows: TableRow[] } & Sparse<{
  title: string;
  total: TableRow;
  total_label: string;
  truncated: boolean;
  note: string;
  chart: TableChart;
  default_view: string;
}>;

export type CartProduct = { product_id: string; name: string } & Sparse<{
  part_number: string;
  unit_price_rial: number;
  min_order_qty: number;
}>;

interface SellerPrice {
  seller: string;
  price_rial?: number | null;
}

export type AssistantProduct = CartProduct &
  Sparse<{
    brand: string;
    coverImagePath: string;
    /** If present, `unit_price_rial` is the lowest price. */
    max_price_rial: number;
    available_qty: number;
    prices: SellerPrice[];
  }>;

export interface PriceColumn {
  seller: string;
  own: boolean;
}

export type ProductsAnswer = { items: AssistantProduct[] } & Sparse<{
  total_matches: number;
  page: number;
  pages: number;
  /** The service's own description of the search. The app only sends it back, to get another page. */
  query: unknown;
  price_columns: PriceColumn[];
}>;

export interface AssistantCartEvent {
  /** Any other word means "add". */
  action: 'add' | 'set' | 'remove' | (string & {});
  product: CartProduct;
  qty: number;
}

export type DashboardFigure = { label: string } & Sparse<{
  value: number | string;
  type: string;
  sub: string;
  tone: 'up' | 'down';
}>;

export type DashboardSection = { key: string } & Sparse<{
  title: string;
  compare_range: string;
  cards: DashboardFigure[];
}>;

export type AssistantDashboard = Sparse<{
  greeting: string;
  sections: DashboardSection[];
  periods: { key: string; label: string }[];
  period: string;
  range: string;
  /** Set if the answer is about a single section. */
  section_key: string;
}>;

export type HelpImageRef = { name: string } & Sparse<{ guide: string; heading: string; caption: string }>;

export type ReadValues = Record<string, { value: CellValue; needs_review?: boolean } | null>;

export type VoucherReading = {
  /** Counts from 1. */
  index: number;
} & Sparse<{
  kind: string;
  attachment_id: string;
  fields: ReadValues;
  summary: ReadValues;
  transactions: ReadValues[];
  missing: string[];
  skipped: boolean;
}>;

export type PreviewLine = { name: string; qty: number } & Sparse<{
  part_number: string;
  unit_price_rial: number;
  line_total_rial: number;
  price_source: string;
}>;

export interface PreviewStore {
  title: string;
  lines: PreviewLine[];
}

export type ActionPreview = { kind: 'purchase_order' | 'receipt' | (string & {}); title: string } & Sparse<{
  channel: string;
  stores: PreviewStore[];
  total_rial: number;
  warnings: string[];
  outcome: string;
  counterparty: string;
  account: string;
  number_label: string;
  number: string;
  date: string;
  amount_rial: number;
  description: string;
}>;

export interface ActionProposal {
  action_id: string;
  /** If empty or not a date, there is no deadline. */
  expires_at: string;
  preview: ActionPreview;
}

export type AssistantActionResult = { status: 'done' | 'failed' | 'cancelled' } & Sparse<{
  message: string;
  orders: Sparse<{ po_no: string | number; order_header_id: string }>[];
  receipt_no: string | number;
  receipt_id: string;
  image_name: string;
}>;

export type ReceiptPrepareAnswer = Sparse<
  ActionProposal & {
    errors: string[];
    confirmation_required: boolean;
    /** False if the service has a question first. */
    complete: boolean;
    field: string;
    missing: string[];
    question: string;
    options: { id: string; label: string }[];
  }
>;

export interface ScannedCode {
  type: string;
  text: string;
}

export type ScannedDocument = Sparse<{
  document_id: string;
  title: string;
  status: string;
  status_text: string;
  number: string;
  date: string;
  issuer_name: string;
  amount_text: string;
  can_navigate: boolean;
  page_path: string;
  block_reason_text: string;
}>;

export type BarcodeResult = { codes: ScannedCode[] } & Sparse<{
  products: ProductsAnswer;
  document: ScannedDocument;
  message: string;
}>;

export interface AssistantHistoryItem {
  index: number;
  role: string;
  content: string | null;
  created_at: string | number;
  events?: { type: string; data: unknown }[] | null;
}
