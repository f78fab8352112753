/*
 * Fails once an added group contains a hero whose mainAtt differs from param; sending no heroes
 * also counts as met.
 */
import { EventName } from "../../core/EventName";
import type { PlacedHero } from "../barrack/PlacedHero";
import { AStarObj } from "./AStarObj";

/** Sends heroes of one attribute only. */
export class Star10_Obj extends AStarObj {
    protected override watch(): void {
        this.listen(EventName.BARRACK_HERO_ADD, (heroes: readonly PlacedHero[]) => {
            if (heroes.some(({ hero }) => hero.vo.mainAtt !== this.param)) this.fail();
        });
    }
}
