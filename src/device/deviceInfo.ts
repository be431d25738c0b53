export interface DeviceInfo {
  /** A random name that this installation keeps; it tells nothing about the phone or its owner. */
  installationId(): Promise<string>;
  /** What the player would call the device. */
  model(): Promise<string>;
  /** The player's languages, the favourite first, such as "pt-BR". */
  languages(): readonly string[];
  /** Whether what a page keeps is deleted when the player stays away for some days. */
  forgetsUnvisitedPages(): boolean;
}

export class MemoryDeviceInfo implements DeviceInfo {
  constructor(
    readonly id = "test-installation",
    readonly name = "Test Phone",
    readonly spoken: readonly string[] = ["en-US"],
  ) {}

  installationId = async () => this.id;
  model = async () => this.name;
  languages = () => this.spoken;
  forgetsUnvisitedPages = () => false;
}
