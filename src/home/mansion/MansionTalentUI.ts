/*
 * Builds a node for each of the lord's talents at the position its base data gives, and reports a
 * tap on one as a selectItem panel event carrying the talent. The nodes are made once, in the
 * constructor; refresh then updates them and the points left to spend.
 */
import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import type { Box } from "../../engine/Box";
import type { Image } from "../../engine/Image";
import type { Label } from "../../engine/Label";
import { LordProxy } from "../../model/lord/LordProxy";
import { HelpTip } from "../../ui/tips/HelpTip";
import { MansionTalentItem } from "./MansionTalentItem";
import { MansionText } from "./MansionText";

/** The map of the lord's talents. */
export class MansionTalentUI extends LayoutEUI {
    declare readonly btnHelp: Image;
    declare readonly btnReset: Image;
    declare readonly group: Box;
    declare readonly txtPoint: Label;
    private readonly nodes: MansionTalentItem[];

    constructor() {
        super("MANSION_TALENT_UI");
        HelpTip.create(this.btnHelp, Lang.load(MansionText.TALENT_HELP));
        // The list is read only here, so a talent added to it later would get no node.
        this.nodes = LordProxy.instance.vo.talent.list.map(talent => {
            const node = new MansionTalentItem(talent);
            node.position.copyFrom(talent.baseInfo.pos);
            // The closure keeps the talent, so the event needs no lookup from node to data.
            node.on("pointertap", () => EventManager.dispatchPanelEvent(this, "selectItem", talent));
            // addChild hands back the node, which is how map collects them.
            return this.group.addChild(node);
        });
        this.initDisplayTouch([this.btnReset]);
    }

    refresh(): void {
        for (const node of this.nodes) node.refresh();
        this.txtPoint.text = Lang.load(MansionText.TALENT_POINTS, null, LordProxy.instance.vo.curDot.v);
    }
}
