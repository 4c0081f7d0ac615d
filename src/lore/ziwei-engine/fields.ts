/** The base of classes whose objects carry the fields of one record, which JSON gets back. */
export const Fields = class {
  constructor(fields: object) {
    Object.assign(this, fields);
  }

  toJSON() {
    return { ...this };
  }
} as unknown as new <Data extends object>(
  fields: Data,
) => Readonly<Data> & { toJSON(): Data };
