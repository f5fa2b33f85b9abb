// The phone's JavaScript engine lacks newer methods of arrays that copy instead of changing the array.

const copying = {
  toSorted<T>(this: readonly T[], compare?: (one: T, other: T) => number) {
    return [...this].sort(compare);
  },
  toReversed<T>(this: readonly T[]) {
    return [...this].reverse();
  },
  with<T>(this: readonly T[], index: number, value: T) {
    const copy = [...this];
    copy.splice(index, 1, value);
    return copy;
  },
};

for (const [name, value] of Object.entries(copying)) {
  // Unlike an assignment, this hides the method from `for … in`.
  if (!(name in Array.prototype))
    Object.defineProperty(Array.prototype, name, { value, configurable: true, writable: true });
}
