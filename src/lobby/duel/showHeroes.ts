import { LordProxy } from "../../model/lord/LordProxy";
import { fill } from "../lay";
import type { DuelTeamItem } from "./DuelTeamItem";

/** Shows the lord's heroes of these ids in a team's places. */
export function showHeroes(places: readonly DuelTeamItem[], ids: readonly number[]): void {
    const { hero } = LordProxy.instance.vo;
    fill(
        places,
        ids.map(id => hero.getVO(id)),
    );
}
