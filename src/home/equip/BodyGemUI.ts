/*
 * Shows the five sockets of a slot, the kind of gem they take and a summary of what they hold. The
 * same view also carries the question whether to open a socket, with its price and the hero level
 * needed. initilize binds the view to a slot and has to run before refreshGem or showOpen, since
 * both read vo. Redrawing the summary also puts the question away.
 */
import { DefineData } from "../../config/DefineData";
import { Lang } from "../../config/Lang";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { TxtUtils } from "../../core/utils/TxtUtils";
import type { Box } from "../../engine/Box";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { socketPrice } from "../../model/equip/smith";
import type { NeedVO } from "../../model/good/NeedVO";
import type { BodyGemVO } from "../../model/hero/BodyGemVO";
import type { HeroBodyVO } from "../../model/hero/HeroBodyVO";
import { BodyGemItem } from "./BodyGemItem";
import { EquipText } from "./EquipText";

/** Where the five sockets stand. */
const SOCKETS = [
    [123, 110],
    [238, 110],
    [65, 215],
    [180, 215],
    [295, 215],
];

/** The gem sockets of a slot. */
export class BodyGemUI extends LayoutEUI {
    declare readonly txtLimit: Label;
    declare readonly txtGem: Label;
    declare readonly txtMoney: Label;
    declare readonly groupOpen: Box;
    declare readonly txtTitle: Label;
    declare readonly imgKuang: Image;
    declare readonly imgIcon: Image;
    declare readonly txtNeed: Label;
    declare readonly txtLevel: Label;
    declare readonly btnOpen: Button;
    declare readonly btnCancel: Button;

    vo!: HeroBodyVO;
    /** The price of the socket that is to be opened. */
    openNeed!: NeedVO;
    private readonly items: BodyGemItem[];

    constructor() {
        super("BODY_GEM_UI");
        // The order of SOCKETS is the order of the items, and item i later shows gem i of the
        // slot.
        this.items = SOCKETS.map(([x, y]) => {
            const item = new BodyGemItem();
            item.position.set(x, y);
            return this.addChild(item);
        });
        // The group already belongs to the layout; adding it again moves it to the end of the
        // children, so that the question is drawn over the sockets added above.
        this.addChild(this.groupOpen);
        // The price of taking a gem out is the same for all slots, so it is set once.
        this.txtMoney.text = String(DefineData.GEM_REMOVE_NEED.v);
        this.initBtnTouch([this.btnOpen, this.btnCancel]);
    }

    initilize(slot: HeroBodyVO): void {
        const { gemAtt } = slot.baseInfo;
        // A value below 99 is an index into the attribute names; from 99 on the text for special
        // gems is used.
        const kind = gemAtt < 99 ? Lang.load(EquipText.GEM_OF, null, Lang.ATT_NAME[gemAtt]) : Lang.load(EquipText.SPECIAL_GEM);
        // Must be set before refreshGem, which reads the summary from it.
        this.vo = slot;
        this.txtLimit.textFlow = Lang.load(EquipText.SOCKET_TAKES, null, TxtUtils.setColor(kind, Ink.good));
        this.refreshGem();
        this.items.forEach((item, i) => {
            // The slot must have an entry for each of the five items, as none is checked.
            item.initilize(slot.gemArr[i]);
        });
    }

    /** What the sockets hold; the question whether to open one is answered. */
    refreshGem(): void {
        this.groupOpen.visible = false;
        this.txtGem.text = this.vo.gemStr;
    }

    showOpen(socket: BodyGemVO): void {
        const { index } = socket;
        // Kept in a field, so that the price stays available while the question is open.
        this.openNeed = socketPrice(socket);
        const { baseInfo, amountInfor } = this.openNeed;
        // Sockets count from 0 here and from 1 in the title: index 2 uses the third level in the
        // table and is shown as 3.
        const level = DefineData.GEM_OPEN_LEVEL[index.v].v;
        // A hero exactly at the level may open the socket. Below it the level is shown and the
        // button disabled, but the price can still be seen.
        const isLow = this.vo.owner.level.v < level;
        this.groupOpen.visible = true;
        this.txtTitle.text = Lang.load(EquipText.SOCKET, null, index.v + 1);
        this.imgKuang.source = baseInfo.iconKuang;
        this.imgIcon.source = baseInfo.icon;
        this.txtNeed.textFlow = amountInfor;
        this.txtLevel.visible = isLow;
        this.txtLevel.text = Lang.load(EquipText.SOCKET_LEVEL, null, level);
        this.btnOpen.enabled = !isLow;
    }
}
