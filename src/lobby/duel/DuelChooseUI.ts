import { BattleChooseUI } from "../../battle/screen/BattleChooseUI";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import { DuelChooseItem } from "./DuelChooseItem";

/** All heroes of the lord who may join a team. */
export class DuelChooseUI extends BattleChooseUI<HeroGameVO> {
    constructor() {
        super(DuelChooseItem);
    }
}
