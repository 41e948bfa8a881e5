import { failureToJson } from './failureToJson';

/** Runs something that isn't ours to fail with: its failure is logged, nothing else stops. */
export async function runSafely(run: () => unknown): Promise<void> {
  try {
    await run();
  } catch (error) {
    console.error(failureToJson(error));
  }
}
