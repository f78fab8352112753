/*
 * Lets one of four souls be chosen and shows its bonus and the needs of its next level. Opening
 * the page and tapping a soul both end in choose(), which moves the marker and redraws the
 * details. The panel takes the soul to raise from curVO and calls refresh() after a success.
 */
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { AttUtils } from "../../model/hero/AttUtils";
import type { PetGameVO } from "../../model/pet/PetGameVO";
import type { PetSoulVO } from "../../model/pet/PetSoulVO";
import { NeedGroup } from "../../ui/items/NeedGroup";
import { PetSoulMenuItem } from "./PetSoulMenuItem";
import { PetText } from "./PetText";

/** The four souls of a pet, and what the next level of one takes. */
export class PetSoulUI extends LayoutEUI {
    declare readonly txtAtt: Label;
    declare readonly txtNeed: Label;
    declare readonly groupMax: Box;
    declare readonly btnOK: Button;
    private vo!: PetGameVO;
    private curItem: PetSoulMenuItem;
    private readonly items: PetSoulMenuItem[];
    private readonly needs: NeedGroup;

    constructor() {
        super("PET_SOUL_UI");
        this.items = [0, 1, 2, 3].map(index => {
            const item = new PetSoulMenuItem(index);
            // The souls stand 93 apart, from x 308 to 308 + 93 * 3 = 587.
            item.position.set(308 + 93 * index, 112);
            item.on("pointertap", () => {
                if (item.selected) return;
                this.choose(item);
                SoundManager.audio.play("AUDIO_TAB");
            });
            return this.addChild(item);
        });
        // The first soul is current from the start, so choose() has an item to unmark on its first
        // call.
        [this.curItem] = this.items;
        this.needs = new NeedGroup(4, 0, 284, 92, 1, true, this);
        this.initBtnTouch([this.btnOK]);
    }

    get curVO(): PetSoulVO {
        return this.curItem.vo;
    }

    initilize(pet: PetGameVO, index: number): void {
        this.vo = pet;
        // Each item needs the pet before choose() runs, because refresh() reads the soul through
        // the current item.
        for (const item of this.items) item.initData(pet);
        this.choose(this.items[index]);
    }

    refresh(): void {
        const { baseInfo, level, isMaxLevel } = this.curVO;
        this.curItem.refresh();
        this.txtAtt.textFlow = soulText(this.curVO);
        this.groupMax.visible = isMaxLevel;
        // Both are hidden first, so the early return at the maximum leaves neither showing.
        this.btnOK.visible = this.txtNeed.visible = false;
        if (isMaxLevel) {
            this.needs.setNull();
            return;
        }
        const needLevel = baseInfo.levelList[level.v].v;
        this.needs.show(baseInfo.getNeedList(level.v));
        // Button and label exclude each other. With pet level 20 and 25 required, the button is
        // hidden and the label names 25; at 25 they swap.
        this.btnOK.visible = this.vo.level.v >= needLevel;
        this.txtNeed.visible = !this.btnOK.visible;
        this.txtNeed.text = Lang.load(PetText.SOUL_LEVEL, null, needLevel);
    }

    private choose(item: PetSoulMenuItem): void {
        // Unmarking comes before marking, because both can be the same item when the page is
        // opened again on the same soul. In the other order it would end up unmarked.
        this.curItem.selected = false;
        item.selected = true;
        this.curItem = item;
        this.refresh();
    }
}

function soulText(soul: PetSoulVO): string {
    const { name, attID } = soul.baseInfo;
    const bonus = (value: number, colour: Ink): string => TxtUtils.setColor(AttUtils.format(attID, value, "+"), colour);
    // A soul at level 0 gets a note beside its name and a bonus of zero in the bad colour.
    return soul.level.v > 0
        ? `${name}\n${bonus(soul.curValue, Ink.good)}`
        : `${name}${TxtUtils.setColor(Lang.load(PetText.SOUL_NOT_LEARNED), Ink.accent)}\n${bonus(0, Ink.bad)}`;
}
