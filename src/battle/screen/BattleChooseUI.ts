import { Lang } from "../../config/Lang";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { SoundManager } from "../../core/sound/SoundManager";
import { EffectManager } from "../../core/ui/effects/EffectManager";
import { ArrayUtils } from "../../core/utils/ArrayUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Label } from "../../engine/Label";
import type { BattleHeroStatus } from "../role/BattleHeroStatus";
import { BattleChooseItem } from "./BattleChooseItem";

export class BattleChooseUI extends LayoutEUI {
    declare readonly group: Box;
    declare readonly groupNone: Box;
    declare readonly groupLabel: Box;
    declare readonly btnOK: Button;
    declare readonly btnCancel: Button;
    declare readonly txtTip: Label;
    /** In the order in which they were chosen. */
    selectArr: BattleHeroStatus[] = [];
    private amount = 1;
    private textID = 0;
    private readonly scroller = new ListScroller<BattleHeroStatus>();

    constructor() {
        super("BATTLE_CHOOSE_UI");
        this.scroller.setPosition(30, 117, 890, 325);
        this.scroller.setRender(BattleChooseItem, { kind: "vertical", gap: 5 });
        this.scroller.scrollPolicyH = "off";
        this.scroller.list.on("itemTap" as never, this.selectItem, this);
        this.group.addChild(this.scroller);
        this.initBtnTouch([this.btnOK, this.btnCancel]);
    }

    initilize(list: BattleHeroStatus[], amount: number, force: boolean, textID: number): void {
        this.amount = amount;
        this.textID = textID;
        this.scroller.dataList = list;
        this.scroller.reset();
        this.groupNone.visible = !list.length;
        this.groupLabel.visible = !this.groupNone.visible;
        this.selectArr = [];
        this.btnOK.enabled = false;
        this.btnCancel.visible = !force;
        this.btnOK.x = force ? 405 : 485;
        this.updateTip();
    }

    private selectItem({ item }: { item: BattleHeroStatus }): void {
        if (this.amount <= 1) this.handleOne(item);
        else this.handleMulti(item);
        this.scroller.refresh();
        this.updateTip();
    }

    private handleOne(hero: BattleHeroStatus): void {
        if (hero.isChoose) return;
        for (const other of this.scroller.dataList) other.isChoose = false;
        this.selectArr = [];
        this.choose(hero);
    }

    private handleMulti(hero: BattleHeroStatus): void {
        if (hero.isChoose) {
            hero.isChoose = false;
            ArrayUtils.remove(hero, this.selectArr);
            SoundManager.audio.play("AUDIO_CANCEL");
        } else if (this.selectArr.length >= this.amount) EffectManager.addPopLang(140);
        else this.choose(hero);
        this.btnOK.enabled = this.selectArr.length > 0;
    }

    private choose(hero: BattleHeroStatus): void {
        hero.isChoose = true;
        this.selectArr.push(hero);
        this.btnOK.enabled = true;
        SoundManager.audio.play("AUDIO_CLICK");
    }

    private updateTip(): void {
        this.txtTip.textFlow = Lang.load(this.textID, "ffff00", `（${this.selectArr.length}/${this.amount}）`);
    }

    override destroy(): void {
        super.destroy();
        this.selectArr = [];
    }
}
