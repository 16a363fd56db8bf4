export interface Random {
  /** Fills the bytes from the system's secure source. */
  fill(bytes: Uint8Array): Uint8Array;
}
