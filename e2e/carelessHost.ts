import { createServer } from "node:http";
import type { AddressInfo } from "node:net";
import { inject } from "vitest";

/** Serves the game, but a page of its own in place of `missing`, and lets browsers keep all that for a year. */
export async function openCarelessHost() {
  const host = { address: "", missing: /^$/, onWrongAnswer: () => {}, close: () => server.close() };
  const server = createServer(async ({ url = "" }, response) => {
    const isMissing = host.missing.test(url);
    const answer = await fetch(new URL(isMissing ? "privacy.html" : url, inject("address")));
    response.writeHead(answer.status, {
      "content-type": answer.headers.get("content-type") ?? "",
      "cache-control": "max-age=31536000",
    });
    response.end(Buffer.from(await answer.arrayBuffer()));
    if (isMissing) host.onWrongAnswer();
  });
  await new Promise<void>((listens) => server.listen(0, "127.0.0.1", listens));
  host.address = `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;
  return host;
}
