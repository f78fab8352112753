import { LordVO } from "../model/lord/LordVO";
import { EffectManager } from "../ui/effects/EffectManager";
import { LobbyText } from "./LobbyText";

/** Another player's lord, from his record. When one of the team could not fight, the player is told and there is no lord. */
export function readLord(text: string, team: readonly number[]): LordVO | null {
    const lord = new LordVO();
    try {
        lord.loadData = JSON.parse(text);
        if (team.every(id => lord.hero.getVO(id))) return lord;
    } catch (error) {
        console.warn(error);
    }
    EffectManager.addPopLang(LobbyText.RIVAL_GONE);
    return null;
}
