const addresses = new Set<string>();

export async function writeCopy(content: Uint8Array<ArrayBuffer>, _name: string): Promise<string> {
  const address = URL.createObjectURL(new Blob([content]));
  addresses.add(address);
  return address;
}

export async function forgetCopies(): Promise<void> {
  addresses.forEach((address) => URL.revokeObjectURL(address));
  addresses.clear();
}
