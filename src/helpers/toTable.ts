/** A table to ask with names from outside: it holds its rows alone, and no "constructor" as other objects do. */
export const toTable = <Rows extends object>(rows: Rows) => Object.setPrototypeOf(rows, null) as Rows
