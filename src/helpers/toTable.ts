/** Makes an object safe to look up with keys from outside: without a prototype it has no "constructor". */
export const toTable = <Rows extends object>(rows: Rows) => Object.setPrototypeOf(rows, null) as Rows
