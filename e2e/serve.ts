import type { TestProject } from "vitest/node";
import { serveBuilt } from "../tools/browser/serveBuilt.js";

declare module "vitest" {
  export interface ProvidedContext {
    address: string;
  }
}

/** Serves the built game to the tests. */
export default async function serve(project: TestProject) {
  const { address, close } = await serveBuilt();
  project.provide("address", address);
  return close;
}
