/*
 * Shows a strip of stages, the details of the picked one and the sum of all bonuses learned.
 * `initilize` stores the hero and picks his next stage; a tap goes through `choose`, and
 * `learnCallback` moves on after a stage has been learned. They share `curVO`, which `showViscus`
 * draws and which the panel reads to see what is picked. `showLeft` depends only on the learned
 * level, so a mere change of selection doesn't call it.
 */
import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { AttUtils } from "../../model/hero/AttUtils";
import type { HeroGameVO } from "../../model/hero/HeroGameVO";
import type { ViscusData } from "../../model/lord/ViscusData";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { HeroText } from "./HeroText";
import { HeroViscusItem } from "./HeroViscusItem";
import { showHeroName } from "./showHeroName";

/** Display order of the attributes in the sum of all learned stages. */
const SHOWN = [3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 15];
/**
 * The distance from one stage to the next in the strip, used to work out the scroll position.
 */
const STAGE_WIDTH = 120;
/**
 * Room for four whole stages of 120 and a little of the fifth.
 */
const STRIP_WIDTH = 490;

/** The stages of a hero's inner force, one of them in detail. */
export class HeroViscusUI extends LayoutEUI {
    declare readonly btnClose: Image;
    declare readonly btnOK: Button;
    declare readonly txtTitle: Label;
    declare readonly txtAdd: Label;
    declare readonly txtAtt: Label;
    declare readonly groupNeed: Box;
    declare readonly groupMax: Box;
    curVO!: ViscusData;
    private vo!: HeroGameVO;
    private readonly need: NeedGroup;
    private readonly scroll = new ListScroller<ViscusData>();

    constructor() {
        super("HERO_VISCUS_UI");
        this.need = new NeedGroup(5, 0, 0, 98, 1, true, this.groupNeed);
        this.scroll.setPosition(352, 127, STRIP_WIDTH, 150);
        this.scroll.scrollPolicyV = "off";
        this.scroll.setRender(HeroViscusItem, { kind: "horizontal", gap: 0 });
        this.scroll.list.on("change", this.choose, this);
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnClose]);
        this.initBtnTouch([this.btnOK]);
    }

    initilize(hero: HeroGameVO): void {
        const { list, level } = hero.viscus;
        this.vo = hero;
        showHeroName(this.txtTitle, hero);
        // Stage n is at index n - 1, so the learned level is the index of the next stage: at level
        // 4, `list[4]` is stage 5. When all are learned the index is held at the last one.
        this.curVO = list[Math.min(level.v, list.length - 1)];
        this.scroll.dataList = list;
        this.scroll.reset();
        // Selection and scroll position are set after the list has been filled and reset, so that
        // neither is lost to the reset.
        this.scroll.list.selectedItem = this.curVO;
        // Leaves one earlier stage in sight on the left: stage 5 gives 120 * 3 = 360, where stage
        // 4 begins. Stages 1 and 2 give 0, and the end of the strip is the upper limit.
        this.scroll.scrollH = Math.min(Math.max(0, STAGE_WIDTH * (this.curVO.level.v - 2)), this.scroll.maxH);
        this.showLeft();
        this.showViscus();
    }

    learnCallback(): void {
        const { list } = this.vo.viscus;
        // After the last stage there is no next entry, so the selection stays where it is.
        this.curVO = list[list.indexOf(this.curVO) + 1] ?? this.curVO;
        this.scroll.refresh(true);
        this.scroll.list.selectedItem = this.curVO;
        this.showLeft();
        this.showViscus();
    }

    private showLeft(): void {
        const { list, level } = this.vo.viscus;
        // Starting each id at 0 fixes the order of the lines, because a Map keeps the order of
        // insertion when values are changed later.
        const sums = new Map(SHOWN.map(id => [id, 0]));
        for (const { baseInfo } of list.slice(0, level.v)) {
            const { id, num } = baseInfo.attData;
            const sum = sums.get(id);
            // An attribute missing from `SHOWN` has no entry and is left out of the sum.
            if (sum !== undefined) sums.set(id, sum + num.v);
        }
        this.txtAdd.text = [...sums]
            .filter(([, sum]) => sum > 0)
            .map(([id, sum]) => AttUtils.format(id, sum, "："))
            .join("\n");
    }

    private showViscus(): void {
        const { level: stage, baseInfo } = this.curVO;
        const { attData, needLevel, needArr } = baseInfo;
        const learned = stage.v <= this.vo.viscus.level.v;
        const ready = this.vo.level.v >= needLevel;
        // A learned stage has no button; one that needs a higher hero level has a disabled button.
        // Whether earlier stages are still missing is not checked here but by the panel on the
        // tap.
        this.btnOK.visible = !learned;
        this.btnOK.enabled = ready;
        this.groupMax.visible = learned;
        const bonus = AttUtils.format(attData.id, attData.num.v, "+");
        this.txtAtt.textFlow = learned
            ? TxtUtils.setColor(bonus, Ink.good)
            : `${TxtUtils.setColor(bonus + Lang.load(HeroText.NOT_LEARNED), Ink.accent)}\n${TxtUtils.setColor(Lang.load(HeroText.STAGE_LEVEL, null, needLevel), ready ? Ink.good : Ink.bad)}`;
        this.need.show(needArr);
    }

    private choose({ item }: { item: ViscusData }): void {
        this.curVO = item;
        this.showViscus();
        SoundManager.audio.play("AUDIO_TAB");
    }
}
