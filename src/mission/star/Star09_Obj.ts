/*
 * Fails once an added group contains a hero whose mainAtt equals param; otherwise the victory
 * settles it as met.
 */
import { EventName } from "../../core/EventName";
import type { PlacedHero } from "../barrack/PlacedHero";
import { AStarObj } from "./AStarObj";

/** Sends no hero of an attribute. */
export class Star09_Obj extends AStarObj {
    protected override watch(): void {
        this.listen(EventName.BARRACK_HERO_ADD, (heroes: readonly PlacedHero[]) => {
            if (heroes.some(({ hero }) => hero.vo.mainAtt === this.param)) this.fail();
        });
    }
}
