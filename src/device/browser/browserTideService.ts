import type { TideService } from "../tideService";

const longestWait = 10_000;
/** The tides of some days take a fiftieth of it. */
const longestAnswer = 100_000;

function textDecoder(contentType: string | null) {
  const charset = /charset="?([^\s";]+)/i.exec(contentType ?? "")?.[1];
  try {
    return new TextDecoder(charset ?? "latin1");
  } catch {
    return new TextDecoder("latin1");
  }
}

async function readText({ body, headers }: Response) {
  const decoder = textDecoder(headers.get("content-type"));
  const reader = body?.getReader();
  let text = "";
  for (let part = await reader?.read(); part && !part.done; part = await reader?.read()) {
    text += decoder.decode(part.value, { stream: true });
    if (text.length <= longestAnswer) continue;
    await reader?.cancel();
    throw new Error("The answer is too long.");
  }
  return text + decoder.decode();
}

/** Asks the service at VITE_TIDE_ADDRESS about the station VITE_TIDE_STATION. */
export const browserTideService: TideService = {
  async askForPredictions(beginDate, endDate) {
    const { VITE_TIDE_ADDRESS: address, VITE_TIDE_STATION: station } = import.meta.env;
    if (!address || !station) return undefined;
    const url = new URL("/api/prod/datagetter", address);
    url.search = new URLSearchParams({
      begin_date: beginDate,
      end_date: endDate,
      station,
      product: "predictions",
      datum: "MTL",
      time_zone: "lst_ldt",
      interval: "hilo",
      units: "english",
      format: "json",
    }).toString();
    const answer = await fetch(url, { signal: AbortSignal.timeout(longestWait) });
    if (answer.status !== 200) return undefined;
    return readText(answer);
  },
};
