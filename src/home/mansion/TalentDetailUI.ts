/*
 * Describes one talent: its level, its effect and what the next level costs. initilize() stores
 * the talent and sets the name and icon, which a raise does not touch; refresh() redraws the rest
 * and can be called alone after each raise. The talent must therefore be set before the first
 * refresh().
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { LordProxy } from "../../model/lord/LordProxy";
import type { TalentVO } from "../../model/lord/TalentVO";
import { MansionText } from "./MansionText";

/** What a talent does and what its next level needs. */
export class TalentDetailUI extends LayoutEUI {
    declare readonly txtName: Label;
    declare readonly imgIcon: Image;
    declare readonly txtDes: Label;
    declare readonly btnUpgrade: Button;
    declare readonly groupMax: Box;
    declare readonly txtNeed: Label;
    vo!: TalentVO;

    constructor() {
        super("MANSION_TALENT_DETAIL_UI");
        this.initBtnTouch([this.btnUpgrade]);
    }

    initilize(vo: TalentVO): void {
        this.vo = vo;
        this.txtName.text = vo.name;
        this.imgIcon.source = vo.icon;
        this.refresh();
    }

    refresh(): void {
        const { baseInfo, level, isMaxLevel, des } = this.vo;
        // Level 0 means not learned yet. From level 1 on the state reads like "3/10", the level
        // out of the length of levelArr.
        const learned = level.v > 0;
        const state = learned
            ? Lang.load(MansionText.TALENT_LEVEL, Ink.good, `${level.v}/${baseInfo.levelArr.length}`)
            : TxtUtils.setColor(Lang.load(MansionText.TALENT_NOT_LEARNED), Ink.accent);
        this.txtDes.textFlow = `${state}\n${des}`;
        this.btnUpgrade.source = learned ? "BTN_JADE_png" : "BTN_GOLD_png";
        this.btnUpgrade.text = Lang.load(learned ? MansionText.UPGRADE : MansionText.LEARN);
        // Hidden both for a talent that is not open and for one at its highest level; groupMax
        // tells the second case apart.
        this.btnUpgrade.visible = LordProxy.instance.vo.talent.isOpen(this.vo) && !isMaxLevel;
        this.groupMax.visible = isMaxLevel;
        // Reads the visibility set just above, so this line has to stay below it.
        this.txtNeed.textFlow = this.btnUpgrade.visible ? this.needs : "---";
    }

    private get needs(): string {
        const { level, curDot } = LordProxy.instance.vo;
        const { needLv, needDot } = this.vo;
        // The texts name the required amounts, and the colour says whether the lord has them.
        // Reaching the amount exactly is enough: with needLv 20 and needDot 3, a lord of level 20
        // with 2 dots gets the first line in the good ink and the second in the bad.
        const colour = (enough: boolean): Ink => (enough ? Ink.good : Ink.bad);
        return `${Lang.load(MansionText.TALENT_LORD_LEVEL, colour(level.v >= needLv), needLv)}\n${Lang.load(MansionText.TALENT_PRICE, colour(curDot.v >= needDot), needDot)}`;
    }
}
