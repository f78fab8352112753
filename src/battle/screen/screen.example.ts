/*
 * Opens screens of the battle with made-up data, without a battle behind them. The default export
 * maps a layout's name to a function that builds and shows that screen. The helpers above it
 * supply rewards, heroes and fielded roles.
 */
import { CommonText } from "../../config/CommonText";
import { Layers } from "../../core/Layers";
import { place } from "../../engine/Place";
import { RewardVO } from "../../model/good/RewardVO";
import { HeroGameVO } from "../../model/hero/HeroGameVO";
import { LordVO } from "../../model/lord/LordVO";
import type { BaseRole } from "../role/BaseRole";
import { BattleHeroStatus } from "../role/BattleHeroStatus";
import { BattleHeroVO } from "../vo/BattleHeroVO";
import { BattleChoosePanel } from "./BattleChoosePanel";
import { BattlePausePanel } from "./BattlePausePanel";
import { LosePanel } from "./LosePanel";
import { SkillHeroChooseUI } from "./SkillHeroChooseUI";
import { WinNonePanel } from "./WinNonePanel";
import { WinRewardPanel } from "./WinRewardPanel";

/**
 * The amounts grow as powers of nine (1, 9, 81, 729, 6561, 59049), which tries the labels with
 * short and long numbers. There are six ids, so a larger `count` still gives six.
 */
const rewards = (count: number): RewardVO[] =>
    [1001, 1000, 1016, 1028, 1032, 1103].slice(0, count).map((id, i) => new RewardVO(id, 9 ** i));

/** Heroes in every state. */
function heroes(): BattleHeroStatus[] {
    // One lord is shared by all the heroes.
    const lord = new LordVO();
    // The second argument runs 0, 0, 0, 1, 2, 3 over the six heroes.
    return [601, 602, 603, 604, 605, 606].map((id, i) => new BattleHeroStatus(new HeroGameVO(id, lord), Math.max(0, i - 2)));
}

/** As they stand on the field, some of them wounded. */
export const fielded = (count: number): BaseRole[] =>
    heroes()
        .slice(0, count)
        .map(({ vo: hero }, i) => {
            const vo = new BattleHeroVO(hero);
            vo.setHP(1000 * (i + 1));
            // The maximum is 1000 * (i + 1), so each hero has 1000 left: the first is at full
            // health, the second at a half, the third at a third.
            vo.curHP.setv(vo.maxHP.v / (i + 1));
            // Just these two members exist; the double cast hides that from the compiler, and a
            // view that reads any other finds undefined.
            return { vo, isDead: false } as Partial<BaseRole> as BaseRole;
        });

function chooser(): void {
    const view = new SkillHeroChooseUI();
    place(view, { centerX: 0, centerY: 0 });
    Layers.popLayer.addChild(view);
    // Six heroes are one more than the chooser has room for, so its list has to scroll.
    view.initilize(fielded(6));
}

export default {
    BATTLE_CHOOSE_UI: () => new BattleChoosePanel(() => {}, null, true).initilize(heroes(), 3, CommonText.CHOOSE_FIGHTERS),
    BATTLE_PAUSE_UI: () => new BattlePausePanel(null).show(),
    SKILL_HERO_CHOOSE_UI: chooser,
    // Kind 1 selects the picture LABEL_WORD_LOSE1_png.
    LOSE_UI: () => new LosePanel(null).initilize(1),
    WIN_NONE_UI: () => new WinNonePanel(null).show(),
    WIN_REWARD_UI: () => new WinRewardPanel(null).initilize(rewards(5)),
};
