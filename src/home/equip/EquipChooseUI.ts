/*
 * Shows the piece worn in one slot together with a scrolling list of the bag's pieces that suit
 * the slot's body part and its owner's main attribute. initilize stores the slot and must run
 * before either refresh, since both read vo. refresh rebuilds the list and ends in refreshCur,
 * which can also be called alone when just the worn piece has to be redrawn.
 */
import { Lang } from "../../config/Lang";
import { ConstData } from "../../core/ConstData";
import { ListScroller } from "../../core/comp/ListScroller";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { EquipProxy } from "../../model/equip/EquipProxy";
import type { EquipVO } from "../../model/equip/EquipVO";
import type { HeroBodyVO } from "../../model/hero/HeroBodyVO";
import { StringTip } from "../../ui/tips/StringTip";
import { TipManager } from "../../ui/tips/TipManager";
import { EquipChooseItem } from "./EquipChooseItem";
import { EquipText } from "./EquipText";
import { titleOf } from "./titleOf";

/** The piece worn in a slot, and what the bag has for it. */
export class EquipChooseUI extends LayoutEUI {
    /**
     * declare emits no field of its own, so the parts that the base constructor puts on the
     * instance aren't overwritten with undefined when super returns.
     */
    declare readonly txtName: Label;
    declare readonly txtScore: Label;
    declare readonly imgIcon: Image;
    declare readonly imgKuang: Image;
    declare readonly btnOff: Button;
    declare readonly btnClose: Image;
    declare readonly groupNone: Box;

    vo!: HeroBodyVO;
    private readonly scroll = new ListScroller<EquipVO>();
    private readonly tip = new StringTip();

    constructor() {
        super("EQUIP_CHOOSE_UI");
        this.tip.setTarget(this.imgIcon);
        this.scroll.setPosition(35, 183, 370, 300);
        this.scroll.setRender(EquipChooseItem, { kind: "vertical", gap: 5 });
        this.scroll.on("change", () => TipManager.instance.clean());
        this.addChild(this.scroll);
        this.initDisplayTouch([this.btnOff, this.btnClose]);
    }

    initilize(slot: HeroBodyVO): void {
        this.vo = slot;
        this.refresh();
    }

    refresh(): void {
        const { baseInfo, owner } = this.vo;
        // filter returns a new array, so sorting in place leaves the proxy's list in its own
        // order. Scores of 40, 75 and 60 come out as 75, 60, 40.
        const list = EquipProxy.instance.list
            .filter(({ equipInfo }) => equipInfo.body === baseInfo.id && equipInfo.limitAtt === owner.roleInfo.mainAtt)
            .sort((a, b) => b.score - a.score);
        this.scroll.dataList = list;
        this.scroll.reset();
        this.groupNone.visible = !list.length;
        this.refreshCur();
    }

    refreshCur(): void {
        const { equip } = this.vo;
        this.txtName.text = equip?.equipInfo.name ?? Lang.load(EquipText.SLOT_EMPTY);
        this.txtName.textColor = equip ? ConstData.COLOR[equip.quality] : Ink.plain;
        this.txtScore.text = String(equip?.score ?? 0);
        // One boolean goes to all three: an empty slot hides icon and frame and disables btnOff.
        this.imgIcon.visible = this.imgKuang.visible = this.btnOff.enabled = !!equip;
        this.tip.setData(equip ? `${titleOf(equip)}\n\n${equip.attDes}` : null);
        // The images keep their last sources for an empty slot, which doesn't show because they
        // were hidden above.
        if (!equip) return;
        this.imgIcon.source = equip.equipInfo.icon;
        this.imgKuang.source = equip.iconKuang;
    }
}
