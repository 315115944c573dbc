namespace Simple.BehaviorTree;

/// <summary>Lets a piece of furniture move.</summary>
public class PlayFurnitureAnimation : Question<PlayFurnitureAnimationCA>
{
    protected override bool Test(PlayFurnitureAnimationCA cfg)
    {
        if (GetValue(cfg.furniture)?.view is not { } view || !Alive(view) || GetValue(cfg.animationName) is not { Length: > 0 } name
            || view.Get<Animator>() is not { } animator)
            return false;
        animator.Play(name);
        return true;
    }
}
