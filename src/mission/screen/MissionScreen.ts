import type { WaveHandler } from "../../battle/wave/WaveHandler";
import type { StarHandler } from "../star/StarHandler";

/** What the panels of a mission ask of its battle. */
export interface MissionScreen {
    readonly wave: WaveHandler;
    /** None when all stars are won. */
    readonly star: StarHandler | null;
    handleOption(): void;
}
