export interface DeviceInfo {
  /** A random name that this installation keeps; it tells nothing about the phone or its owner. */
  installationId(): Promise<string>;
  /** What the player would call the device. */
  model(): Promise<string>;
}

export class MemoryDeviceInfo implements DeviceInfo {
  constructor(
    readonly id = "test-installation",
    readonly name = "Test Phone",
  ) {}

  installationId = async () => this.id;
  model = async () => this.name;
}
