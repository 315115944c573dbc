/// <summary>Lets an animation's key frames move a lesson on. The game doesn't use this.</summary>
public class AnimatorKeyFrameEvent : Component
{
    public void TriggerGuide(string triggerKey) => Partner.ManagerOrNone<LuaManager>()?.AnimatorTrigger?.Invoke(triggerKey);
}
