/// <summary>Lets an animation's key frames move a lesson on.</summary>
public class AnimatorKeyFrameEvent : Component
{
    public void TriggerGuide(string triggerKey) => (CBus.Instance.GetManager("LuaManager", true) as LuaManager)?.AnimatorTrigger?.Invoke(triggerKey);
}
