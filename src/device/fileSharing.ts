export interface OutgoingFile {
  readonly name: string;
  readonly content: string | Blob;
}

export interface OutgoingMessage {
  readonly subject: string;
  /** Plain text. */
  readonly body: string;
  readonly recipients: readonly string[];
}

export interface FileSharing {
  /**
   * Takes files out of the game: by mail, by another app or as downloads, as the device has it. False when the player
   * changed their mind and has got nothing.
   */
  share(files: readonly OutgoingFile[], message: OutgoingMessage): Promise<boolean>;
}

export class SharingRecorder implements FileSharing {
  readonly shared: { files: readonly OutgoingFile[]; message: OutgoingMessage }[] = [];
  failure: Error | undefined;
  isPlayerWilling = true;

  async share(files: readonly OutgoingFile[], message: OutgoingMessage) {
    if (this.failure) throw this.failure;
    if (this.isPlayerWilling) this.shared.push({ files, message });
    return this.isPlayerWilling;
  }
}
