/** A plain deep copy that may be changed. Nothing if there is no value. */
export function convertRealmToObject<Value>(value: Value): Value {
  return value === undefined || value === null ? (undefined as Value) : JSON.parse(JSON.stringify(value));
}
