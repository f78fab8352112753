import { Lang } from "../../config/Lang";
import { EventManager } from "../../core/EventManager";
import { EventName } from "../../core/EventName";
import { SaveMark } from "../../core/scene/SaveMark";
import { SceneID } from "../../core/scene/SceneID";
import { Ink } from "../../engine/inks";
import { LordProxy } from "../../model/lord/LordProxy";
import { Notice } from "../../model/notify";
import { UnionProxy } from "../../model/union/UnionProxy";
import type { Meanwhile } from "../api/store";
import { HttpProxy } from "../HttpProxy";
import { NetText } from "../NetText";
import { MailProxy } from "../req/mail/MailProxy";

/** The scenes of the guild, in which nobody can stay without one. */
const INSIDE: readonly string[] = [SceneID.UNION, SceneID.UNION_FARWAR];

/** Takes over what has happened to the player meanwhile: new mails, and the guild that he has joined or lost, or his rank in it. */
export function learn({ mail, union, rank }: Meanwhile): void {
    if (mail) {
        MailProxy.instance.receive(mail);
        EventManager.dispatchEvent(EventName.REFRESH_RED_DOT);
    }
    if (!canMove()) return;
    if (union !== undefined && union !== UnionProxy.instance.curID) moveTo(union);
    else if (rank && rank !== UnionProxy.instance.data?.myData?.level) void changeRank(rank);
}

/** Not during a battle or a request of the player, which may be about his guild: the next reply tells it again. */
function canMove(): boolean {
    const { isUnderWay, curID } = SaveMark.instance;
    return !isUnderWay && curID !== SceneID.BATTLE && !HttpProxy.instance.isBusy;
}

function moveTo(union: number): void {
    const { isJoin } = UnionProxy.instance;
    UnionProxy.instance.initilize(union);
    LordProxy.instance.setUnion(union > 0);
    EventManager.dispatchEvent(EventName.REFRESH_UNION);
    if (INSIDE.includes(SaveMark.instance.curID)) Notice.confirm(Lang.load(NetText.NOT_IN_UNION), () => Notice.scene(SceneID.HOME));
    else if (isJoin) Notice.news(Lang.load(NetText.UNION_GONE), "AUDIO_ERROR");
    else Notice.topText(Lang.load(NetText.UNION_JOINED), Ink.good);
}

async function changeRank(rank: number): Promise<void> {
    if (!(await UnionProxy.instance.checkEnter()) || !UnionProxy.instance.data) return;
    EventManager.dispatchEvent(EventName.REFRESH_UNION);
    Notice.topText(Lang.load(NetText.UNION_RANK, null, Lang.UNION_LEVEL_NAME[rank - 1]), Ink.good);
}
