export interface TideService {
  /**
   * The service's answer for the days from `beginDate` to `endDate`, each written yyyymmdd. Nothing when
   * the service refuses or none is set; fails when it can't be reached.
   */
  askForPredictions(beginDate: string, endDate: string): Promise<string | undefined>;
}

export class MemoryTideService implements TideService {
  answer: string | Error | undefined;
  readonly asked: (readonly [beginDate: string, endDate: string])[] = [];

  async askForPredictions(beginDate: string, endDate: string) {
    this.asked.push([beginDate, endDate]);
    if (this.answer instanceof Error) throw this.answer;
    return this.answer;
  }
}
