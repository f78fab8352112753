/*
 * Shows the progress towards the next VIP level, and beneath it a page with the privileges and the
 * gift of one level. Two levels are at work: the player's own comes from VipProxy, while the one
 * on the page is kept in curVO. The pager calls changePage, which sets curVO and redraws the list,
 * the gift and the dots. Since curVO is empty until then, initilize has to go to a page before
 * refresh or refreshGet is used.
 */
import { ConfigGame } from "../../config/ConfigGame";
import { Lang } from "../../config/Lang";
import type { Vip_Func_Infor_VO } from "../../config/pay/Vip_Func_Infor_VO";
import { ListScroller } from "../../core/comp/ListScroller";
import { PageCompt } from "../../core/comp/PageCompt";
import { LayoutEUI } from "../../core/panel/LayoutEUI";
import { FilterUtils } from "../../core/utils/FilterUtils";
import type { Button } from "../../engine/Button";
import type { Image } from "../../engine/Image";
import { Ink } from "../../engine/inks";
import type { Label } from "../../engine/Label";
import { VipProxy } from "../../model/pay/VipProxy";
import type { VipVO } from "../../model/pay/VipVO";
import { UnlockManager } from "../../model/unlock/UnlockManager";
import { RewardGroup } from "../../ui/items/RewardGroup";
import { VipItem } from "./VipItem";
import { VipText } from "./VipText";

/** How far the lord has come, and what each VIP level brings. */
export class VipUI extends LayoutEUI {
    declare readonly imgIcon: Image;
    declare readonly txtLevel: Label;
    declare readonly txtProcess: Label;
    declare readonly imgBar: Image;
    declare readonly txtNext: Label;
    declare readonly txtNeed: Label;
    declare readonly btnPrev: Image;
    declare readonly btnNext: Image;
    declare readonly imgDotPrev: Image;
    declare readonly imgDotNext: Image;
    declare readonly imgGet: Image;
    declare readonly btnGet: Button;
    declare readonly btnPay: Button;

    /** The level on the page. */
    curVO!: VipVO;
    private readonly pager: PageCompt<VipVO>;
    private readonly scroll = new ListScroller<Vip_Func_Infor_VO>();
    private readonly rewards = new RewardGroup(6, 148, 377, 75, 0.88, false, this);

    constructor() {
        super("VIP_UI");
        this.rewards.isHide = true;
        // One entry a page, so each page stands for exactly one level.
        this.pager = new PageCompt(1, this.changePage, this);
        this.pager.sound = "AUDIO_TAB";
        this.pager.dataList = VipProxy.instance.list;
        this.scroll.setPosition(38, 126, 698, 230);
        this.scroll.setRender(VipItem, { kind: "vertical", gap: 5 });
        this.addChild(this.scroll);
        this.btnPay.visible = UnlockManager.isPayOpen();
        this.initBtnTouch([this.btnGet, this.btnPay]);
    }

    initilize(): void {
        // Opens at the player's own level, but at page 1 for level 0, which has no page of its
        // own.
        this.pager.gotoPage(Math.max(1, VipProxy.instance.level.v));
        this.showLevel();
    }

    refresh(): void {
        this.showLevel();
        this.showDots();
        this.refreshGet();
    }

    private showLevel(): void {
        const { level, curExp } = VipProxy.instance;
        const known = VipProxy.instance.getVO(level.v) !== null;
        // Undefined at the highest level; the lines below then show dashes, a full bar and the
        // text for the highest level.
        const next = VipProxy.instance.getVO(level.v + 1)?.baseInfo;
        this.imgIcon.source = known ? "VIP_ICON_ACTIVE_png" : "VIP_ICON_GRAY_png";
        this.txtLevel.text = known ? Lang.load(VipText.LEVEL, null, level.v) : "---";
        this.txtProcess.text = `${curExp}/${next?.needExp ?? "---"}`;
        // With 300 points of 500 needed the bar stands at 0.6, and the text below names the 200
        // that are missing.
        this.imgBar.scale.x = next ? curExp / next.needExp : 1;
        this.txtNext.textFlow = next
            ? Lang.load(VipText.NEXT_LEVEL, Ink.accent, next.needExp - curExp, next.id)
            : Lang.load(VipText.HIGHEST);
        FilterUtils.gray(this.btnPay, !UnlockManager.isPayOpen());
    }

    changePage(): void {
        // The page holds a single entry. An empty one would leave curVO undefined, and the next
        // line would throw.
        [this.curVO] = this.pager.curPageArr;
        const { id, needExp, rewardArr } = this.curVO.baseInfo;
        this.txtNeed.text = Lang.load(VipText.LEVEL_NEEDS, null, id, needExp);
        this.txtNeed.textColor = id <= VipProxy.instance.level.v ? Ink.good : Ink.plain;
        // Set before dataList, because the items read the level from here and would otherwise show
        // the texts of the previous page.
        VipItem.curInfo = this.curVO.baseInfo;
        this.scroll.reset();
        this.scroll.dataList = this.collectFunc(id);
        this.rewards.show(rewardArr);
        this.showDots();
        this.refreshGet();
    }

    refreshGet(): void {
        const { hasGet, canGet } = this.curVO;
        this.imgGet.visible = hasGet;
        // Stays visible in gray while the gift is out of reach, and goes only when it has been
        // taken.
        this.btnGet.visible = !hasGet;
        FilterUtils.gray(this.btnGet, !canGet);
    }

    /** What applies at the level, the new ones first. */
    collectFunc(level: number): Vip_Func_Infor_VO[] {
        // New rows weigh a thousand times more, and within each group the smaller id wins: a new
        // row 5 weighs 995000, an old row 1 only 999. This order holds for ids from 1 to 999, as
        // the first factor drops to zero at 1000.
        const weight = (row: Vip_Func_Infor_VO): number => (1000 - row.id) * (row.checkNew(level) ? 1000 : 1);
        // The filter drops rows without a positive value at this level and returns a new array, so
        // sorting leaves the shared config in its order.
        return ConfigGame.instance.vipFunc.filter(row => row.getParam(level) > 0).sort((a, b) => weight(b) - weight(a));
    }

    private showDots(): void {
        const waits = (level: number): boolean => {
            const vip = VipProxy.instance.getVO(level);
            // A level beyond either end has no entry and counts as not waiting, so no dot points
            // past the first or last page.
            return !!vip && vip.canGet && !vip.hasGet;
        };
        const { id } = this.curVO.baseInfo;
        this.imgDotPrev.visible = waits(id - 1);
        this.imgDotNext.visible = waits(id + 1);
    }
}
