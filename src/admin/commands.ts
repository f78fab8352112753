import { ConfigGame } from "../config/ConfigGame";
import { DefineData } from "../config/DefineData";
import type { Counter } from "../config/ids/Counter";
import { Dungeon } from "../config/ids/Dungeon";
import type { Feature } from "../config/ids/Feature";
import { GuideManager } from "../mission/guide/GuideManager";
import { BirdPkProxy } from "../model/bird/BirdPkProxy";
import { MissionProxy } from "../model/campaign/MissionProxy";
import type { MissionVO } from "../model/campaign/MissionVO";
import { FubenProxy } from "../model/fuben/FubenProxy";
import { GoodProxy } from "../model/good/GoodProxy";
import { RewardUtils } from "../model/good/RewardUtils";
import { RewardVO } from "../model/good/RewardVO";
import { GrailProxy } from "../model/grail/GrailProxy";
import { HeroProxy } from "../model/hero/HeroProxy";
import { LordProxy } from "../model/lord/LordProxy";
import { MarkProxy } from "../model/mark/MarkProxy";
import { Notice } from "../model/notify";
import { DivineTokenProxy } from "../model/town/DivineTokenProxy";
import { UnlockProxy } from "../model/unlock/UnlockProxy";
import { Login_Uid_Req } from "../net/req/account/Login_Uid_Req";
import { StoreProxy } from "../net/store/StoreProxy";
import { ServerProxy } from "../platform/ServerProxy";
import { DialogFrame } from "../ui/frames/DialogFrame";
import { findExcess, largestAmounts } from "./amounts";

/** What developers may change in the running game. Numbers that name nothing change nothing. */
export const COMMANDS: Record<string, (...numbers: number[]) => void> = {
    addgood(count, ...ids) {
        const known = ids.filter(id => GoodProxy.instance.getInfo(id));
        if (!count || !known.length) return;
        RewardUtils.addMulti(
            known.map(id => new RewardVO(id, count)),
            true,
        );
    },

    addhero(id) {
        if (!HeroProxy.instance.getInfo(id)) return;
        HeroProxy.instance.addEmploy(id, 1);
        Notice.popText("add hero");
    },

    openarea(id) {
        const missions = MissionProxy.instance.collectList(id);
        if (!missions.length) return;
        win(missions);
        Notice.popText("open area");
    },

    openmission: () => win(MissionProxy.instance.list),

    resetmission(id) {
        const mission = MissionProxy.instance.getVO(id);
        if (!mission) return;
        mission.status.setv(0);
        Notice.popText("reset mission");
    },

    addlevel(level) {
        if (!level || level > DefineData.LORD_MAX_LEVEL.v) return;
        const { vo } = LordProxy.instance;
        for (const one of [vo, ...vo.hero.list]) for (const cell of [one.level, one.curDot]) cell.setv(level);
        vo.hero.updateAtt();
        Notice.popText("success!");
    },

    showguide(id) {
        const unlock = UnlockProxy.instance.getVO(id as Feature);
        if (unlock) GuideManager.instance.create(unlock.baseInfo);
    },

    showdialog(id) {
        if (ConfigGame.instance.getDialog(id)) DialogFrame.instance.create(id);
    },

    addgrail: id => GrailProxy.instance.addNew(id),

    setfjz(level) {
        if (ConfigGame.instance.getInfo(level, "fuben_fjz")) FubenProxy.instance.getVO(Dungeon.FJZ).cur.setv(level);
    },

    resetmark: id => MarkProxy.instance.getVO(id as Counter)?.cur.setv(0),

    refreshtoken: () => DivineTokenProxy.instance.startNew(),

    setbirdscore: score => BirdPkProxy.instance.score.setv(score),

    loginuid(uid, server) {
        if (!ServerProxy.instance.getInfo(server)) return;
        StoreProxy.instance.cache.initServerID(server);
        new Login_Uid_Req().send(String(uid));
    },

    checkgood() {
        for (const line of [...findExcess(), "finish!"]) console.log(line);
    },

    collectmax: () => console.log(largestAmounts()),
};

function win(missions: readonly MissionVO[]): void {
    for (const mission of missions) mission.status.setv(1);
}
