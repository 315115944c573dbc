@echo off
cd /d "%~dp0"
dotnet test -c Release --nologo -v q Lanternline.slnx
