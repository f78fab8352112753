/*
 * Shows one practice place in one of three states: locked, open but empty, or with a hero at work.
 * refresh rebuilds the whole state from data, while update renews just what changes with time.
 * initData must come before either, since both read data.
 */
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { setTouch } from "../../engine/Touch";
import { HeroSkinMC } from "../../home/hero/HeroSkinMC";
import type { PracticeVO } from "../../model/town/PracticeVO";
import { PracticeText } from "./PracticeText";

/** A place where a hero practises. */
export class PracticeExpItem extends LayoutEUI {
    declare readonly groupLock: Box;
    declare readonly txtLock: Label;
    declare readonly imgBG: Image;
    declare readonly groupMain: Box;
    declare readonly imgAdd: Image;
    declare readonly txtName: Label;
    declare readonly txtStatus: Label;
    declare readonly imgTween: Image;
    data!: PracticeVO;
    private readonly role = new HeroSkinMC();

    constructor() {
        super("PRACTICE_EXP_ITEM");
        setTouch(this, "self");
        this.role.scale.set(0.7);
        this.role.position.set(97, 98);
        this.addChild(this.role);
    }

    initData(place: PracticeVO): void {
        this.data = place;
        this.refresh();
    }

    refresh(): void {
        const { isOpen, hasHero, heroVO, index } = this.data;
        this.groupLock.visible = !isOpen;
        // The text is set for open places too, where groupLock hides it.
        this.txtLock.text = Lang.load(PracticeText.PLACE_OPENS, null, index.v);
        FilterUtils.gray(this.imgBG, !isOpen);
        this.groupMain.visible = isOpen;
        this.imgAdd.visible = !hasHero;
        // A locked place shows no hero, even if its data should hold one.
        this.setRoleVisible(isOpen && hasHero);
        // Locked and empty places end here; their old name and figure may remain set, but are
        // hidden by the line above.
        if (!isOpen || !heroVO) return;
        const { level, roleInfo, heroInfo, skinID } = heroVO;
        this.txtName.text = `Lv${level.v}${roleInfo.name}`;
        this.txtName.textColor = ConstData.COLOR[heroInfo.colorIndex];
        this.role.show(skinID);
        this.update();
    }

    /**
     * Called once by refresh and then repeatedly by PracticePanel. Each call turns the picture by
     * one degree, so its speed depends on how often the calls come.
     */
    update(): void {
        this.imgTween.angle++;
        const { hasHero, leftSec, curExp } = this.data;
        // Remaining time and experience are read anew at each call. An empty place keeps its old
        // text, which is hidden.
        if (hasHero)
            this.txtStatus.text = `${TxtUtils.convertTimeDHMS(leftSec)}  +${Lang.load(PracticeText.EXP_PER_MINUTE, null, curExp.v)}`;
    }

    setRoleVisible(on: boolean): void {
        this.role.visible = this.txtName.visible = this.txtStatus.visible = this.imgTween.visible = on;
        // A hidden figure need not go on playing; refresh calls show again when a hero is there.
        if (!on) this.role.stop();
    }
}
