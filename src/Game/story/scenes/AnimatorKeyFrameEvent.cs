/// <summary>Passes events of an animation to the scripts of lessons. The game doesn't use this.</summary>
public class AnimatorKeyFrameEvent : Component
{
    public void TriggerGuide(string triggerKey) => Partner.ManagerOrNone<LuaManager>()?.AnimatorTrigger?.Invoke(triggerKey);
}
