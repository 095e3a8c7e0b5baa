/** The open sheet of a register. A form without a `row` adds a new record. */
export type PartnerSheet<Row> = { kind: 'form'; row?: Row } | { kind: 'detail' | 'delete'; row: Row };
