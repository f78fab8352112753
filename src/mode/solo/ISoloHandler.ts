import type { HeroGameVO } from "../../model/hero/HeroGameVO";

/** A form in which the two sides fight. */
export interface ISoloHandler {
    /** Time limit. */
    readonly seconds: number;
    start(own: readonly HeroGameVO[], rivals: readonly HeroGameVO[]): void;
    destroy(): void;
}
