/// <summary>What somebody does; more will follow.</summary>
public enum enCharacterStates
{
    work = 4,
}
