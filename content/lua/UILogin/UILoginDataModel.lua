-- What the title screen remembers for as long as the game runs
return { isFirstLook = true }
