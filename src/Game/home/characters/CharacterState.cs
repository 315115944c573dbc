/// <summary>One thing that somebody can do.</summary>
public class CharacterState
{
    public virtual enCharacterStates staType => default;
}
