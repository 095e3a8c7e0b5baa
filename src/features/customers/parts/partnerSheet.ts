/** The one open sheet of a register. A form without a row adds one. */
export type PartnerSheet<Row> = { kind: 'form'; row?: Row } | { kind: 'detail' | 'delete'; row: Row };
